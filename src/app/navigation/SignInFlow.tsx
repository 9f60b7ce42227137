import { AuthNavigation } from '@/features/account/AuthNavigation';
import { CustomerService } from '@/features/menu/CustomerService';
import { NotThereYet } from './NotThereYet';

export const SignInFlow = () => (
  <AuthNavigation CustomerService={CustomerService} NotThereYet={NotThereYet} />
);
