import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import type { AmendAssistBookingParameters } from '../assistanceParameters';
import { EditJourneyDetails } from './EditJourneyDetails';

type EditOutwardDetailsProps = NativeStackScreenProps<
  AmendAssistBookingParameters,
  typeof Routes.EDIT_ASSIST_BOOKING_OUTWARD
>;

export const EditOutwardDetails = ({ route }: EditOutwardDetailsProps) => (
  <EditJourneyDetails sysId={route.params.sysId} isReturn={false} />
);
