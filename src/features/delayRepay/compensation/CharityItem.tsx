import { RadioRow } from '@/components/forms/RadioRow';
import { ActionModal } from '@/components/modals/ActionModal';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';
import type { DelayRepayCharity } from './requests';

interface CharityItemProps {
  charity: DelayRepayCharity;
  isSelected: boolean;
  onPress: () => void;
  /** In place of the address. */
  linkText?: string;
}

/** A charity to choose; the chosen one tells about its work. */
export const CharityItem = ({
  charity: { name, url },
  isSelected,
  onPress,
  linkText = url,
}: CharityItemProps) => {
  const formatMessage = useFormatMessage();
  const texts = `oneClickDR.setup.compensation.option.charity.${name}`;
  const title = formatMessage(asMessageId(`${texts}.title`), undefined, name);
  const srLabel = formatMessage('oneClickDR.setup.compensation.option.sr', {
    optionName: title,
    isCharity: true,
    isSelected,
  });
  return (
    <RadioRow label={title} srLabel={srLabel} isSelected={isSelected} onSelect={onPress}>
      <SecondaryText>
        {formatMessage(asMessageId(`${texts}.subtitle`), undefined, '')}
      </SecondaryText>
      <ActionModal
        accessibilityLabel={linkText}
        accessibilityHintUrl={url}
        onAgree={() => openUrl(url)}
      >
        <LinkText>{linkText}</LinkText>
      </ActionModal>
    </RadioRow>
  );
};

const LinkText = styled(BodyText)({ textDecorationLine: 'underline' });
