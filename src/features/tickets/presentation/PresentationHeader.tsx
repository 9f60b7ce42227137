import { useRef } from 'react';
import { Pressable, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BaseText } from '@/components/text/BaseText';
import { ticketFont } from '@/platform/ticketFont';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const CROSS_SIZE = 29;

interface PresentationHeaderProps {
  title: string;
  spokenTitle?: string;
  closeLabel: string;
  /** Of the title and the cross, on a background that is the same in every colour scheme. */
  color?: string;
  onClose: () => void;
}

/** Above a ticket that is shown to staff or a gate. */
export const PresentationHeader = ({
  title,
  spokenTitle = title,
  closeLabel,
  color,
  onClose,
}: PresentationHeaderProps) => {
  const header = useRef<View>(null);
  const { primary } = useTheme().semantic.icon;
  useOnLoadFocus(header);
  return (
    <NavigationHeader
      focusRef={header}
      hideBackButton
      centerTitle
      title={<Title>{title}</Title>}
      titleSRLabel={spokenTitle}
      titleCustomColor={color}
      leftSection={<Balance />}
      rightSection={
        <Pressable role="button" aria-label={closeLabel} hitSlop={15} onPress={onClose}>
          <Cross width={CROSS_SIZE} height={CROSS_SIZE} color={color ?? primary} />
        </Pressable>
      }
    />
  );
};

const Title = styled(BaseText)({ fontFamily: ticketFont });

/** As wide as the cross, so that the title is in the middle. */
const Balance = styled.View({ width: CROSS_SIZE });
