import { useState } from 'react';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { QuestionCircleEmpty } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { PhotocardExample } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Shows, on request, where the number stands on a photocard. */
export const PhotocardHint = () => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const [isOpen, setIsOpen] = useState(false);
  const Icon = isOpen ? CaretUp : QuestionCircleEmpty;
  return (
    <>
      <Toggle
        role="button"
        aria-expanded={isOpen}
        hitSlop={15}
        onPress={() => setIsOpen((before) => !before)}
      >
        <Question>{formatMessage('drClaim.customerDetails.form.photocardSubtitle')}</Question>
        <Icon width={20} height={20} color={icon.secondary} />
      </Toggle>
      {isOpen && <Example resizeMode="contain" />}
    </>
  );
};

const Toggle = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.xs,
}));

const Question = styled(SecondaryText)({ flexShrink: 1 });

const CaretUp = styled(Caret)({ transform: [{ rotate: '-90deg' }] });

const Example = styled(PhotocardExample)({ width: '100%', height: 210 });
