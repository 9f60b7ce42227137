import { useRoute } from '@react-navigation/native';
import { FormStep, type FormStepProps } from '@/components/forms/FormStep';
import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';

const leaveClaim = () => navigate(Routes.TABS_NAVIGATION);

/** The page of every step of a claim: the progress comes with the route, the cross leaves the claim. */
export const ClaimStep = (props: FormStepProps) => {
  const { params } = useRoute();
  const step = (params as { step?: number } | undefined)?.step;
  return <FormStep progress={step} closeQuestion="leave" onClose={leaveClaim} {...props} />;
};
