import { AuthNavigation } from '@/features/account/AuthNavigation';
import { NotThereYet } from './NotThereYet';

export const SignInFlow = () => (
  <AuthNavigation CustomerService={NotThereYet} NotThereYet={NotThereYet} />
);
