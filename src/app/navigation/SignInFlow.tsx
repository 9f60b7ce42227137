import { AuthNavigation } from '@/features/account/AuthNavigation';
import { CustomerService } from '@/features/menu/CustomerService';

export const SignInFlow = () => <AuthNavigation CustomerService={CustomerService} />;
