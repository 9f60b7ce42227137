import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { RefundPageLink } from '../refundElements';
import { getItsoRefundCheckboxDetails } from '../refundSelectors';

interface ItsoRefundChecksProps {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

const texts = 'menuScreen.refunds.ticket.checkbox';

/** What the customer has to agree to before the refund of a season ticket. */
export const ItsoRefundChecks = ({ isChecked, onChange }: ItsoRefundChecksProps) => {
  const formatMessage = useFormatMessage();
  const { enableNonStandardItsoSeasonRefundFromLink } = useFeatureFlags();
  const { smartcardRefundUrl } = useConfig();
  const { shouldSurrenderGoldCard = false, isWMC = false } =
    useSelector(getItsoRefundCheckboxDetails) ?? {};
  const label = formatMessage(`${texts}.label`);
  return (
    <>
      {(shouldSurrenderGoldCard || isWMC) && (
        <FormCheckboxInput
          value={isChecked}
          onValueChange={onChange}
          label={shouldSurrenderGoldCard ? formatMessage(`${texts}.label.goldCard`) : label}
          subLabel={shouldSurrenderGoldCard ? label : undefined}
          accessibilityLabel={formatMessage(`${texts}.label.sr`, {
            withinGoldCard: shouldSurrenderGoldCard,
          }).trim()}
        />
      )}
      {enableNonStandardItsoSeasonRefundFromLink && (
        <RefundPageLink
          before={formatMessage(`${texts}.nonStandardItso.label`)}
          link={formatMessage(`${texts}.nonStandardItso.label.here`)}
          after="."
          url={smartcardRefundUrl}
        />
      )}
    </>
  );
};
