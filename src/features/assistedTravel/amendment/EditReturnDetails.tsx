import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import type { AmendAssistBookingParameters } from '../assistanceParameters';
import { EditJourneyDetails } from './EditJourneyDetails';

type EditReturnDetailsProps = NativeStackScreenProps<
  AmendAssistBookingParameters,
  typeof Routes.EDIT_ASSIST_BOOKING_RETURN
>;

export const EditReturnDetails = ({ route }: EditReturnDetailsProps) => (
  <EditJourneyDetails sysId={route.params.sysId} isReturn />
);
