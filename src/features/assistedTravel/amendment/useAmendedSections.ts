import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import type { ProfileEditionParameters } from '../assistanceParameters';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { useEditAssistedBooking } from './useEditAssistedBooking';

type Section =
  | typeof Routes.EDIT_ASSISTANCE_POINTS
  | typeof Routes.EDIT_REASON
  | typeof Routes.EDIT_CONTACT_PREFERENCES;

const open = <Name extends Section>(screen: Name, params: ProfileEditionParameters[Name]) =>
  navigate(Routes.PROFILE_EDITION_NAVIGATION, { screen, params, initial: true });

/** Opens the questions about needs, which here change the booking rather than the profile. */
export const useAmendedSections = (booking?: AssistedTravelRequest | null) => {
  const { editAssistedBooking } = useEditAssistedBooking();
  if (!booking) {
    return {};
  }
  const { sysId, caseDetails, journeyDetails } = booking;
  const origin = { originRoute: Routes.EDIT_ASSIST_BOOKING, sysId };
  const amend = (
    needs: Partial<AssistedTravelRequest['caseDetails']>,
    journeys?: Partial<AssistedTravelRequest['journeyDetails']>,
  ) =>
    editAssistedBooking(booking, (held) => ({
      ...held,
      caseDetails: { ...held.caseDetails, ...needs },
      journeyDetails: { ...held.journeyDetails, ...journeys },
    }));

  return {
    editLocation: () =>
      open(Routes.EDIT_ASSISTANCE_POINTS, {
        initialValues: caseDetails,
        onSavePress: (assistanceLocation, otherAssistanceLocation) =>
          amend({ assistanceLocation, otherAssistanceLocation }),
      }),
    editReason: () =>
      open(Routes.EDIT_REASON, {
        ...origin,
        initialValues: {
          reasons: caseDetails.reasonForAssistance,
          otherAssistanceType: caseDetails.otherAssistanceType,
        },
        onSavePress: (reasonForAssistance, otherAssistanceType) =>
          amend({ reasonForAssistance, otherAssistanceType }),
      }),
    editContact: () =>
      open(Routes.EDIT_CONTACT_PREFERENCES, {
        ...origin,
        initialValues: {
          participateSurvey: caseDetails.participateSurvey,
          participateImprovementSurvey: caseDetails.participateImprovementSurvey,
          remindLater: journeyDetails.pushNotify ? 'yes' : 'no',
        },
        onSavePress: (participateSurvey, participateImprovementSurvey, remindLater) =>
          amend(
            { participateSurvey, participateImprovementSurvey },
            { pushNotify: remindLater === 'yes' },
          ),
      }),
  };
};
