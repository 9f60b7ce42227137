import { Config } from '@/config/Config';
import { DRJourneyType } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { PhotoStep } from './PhotoStep';

type TicketOysterImageUploadProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD>;

/** Asks for a photo of the card's statement, which shows the journey. */
export const TicketOysterImageUpload = ({ navigation, route }: TicketOysterImageUploadProps) => {
  const selectedJourneyType = route.params?.selectedJourneyType;
  const isNeeded = Config.isHVL && selectedJourneyType === DRJourneyType.SINGLE_RETURN;
  return (
    <PhotoStep
      title="drClaim.ticketOysterImageUpload.title"
      subtitle="drClaim.ticketOysterImageUpload.subtitle"
      buttonLabel="drClaim.ticketOysterImageUpload.uploadTitle"
      statement={isNeeded ? undefined : 'drClaim.ticketOysterImageUpload.providedStatement'}
      onNext={(attachedFiles) =>
        navigation.navigate(Routes.DELAY_REPAY_OYSTER_DETALES, {
          attachedFiles,
          selectedJourneyType,
        })
      }
    />
  );
};
