import type { Ref } from 'react';
import type { View } from 'react-native';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { styled } from '@/theme/styled';

interface TicketsHeaderProps {
  titleColor?: string;
  focusRef?: Ref<View>;
}

/** The header of the tab's first screen, signed in or not. */
export const TicketsHeader = ({ titleColor, focusRef }: TicketsHeaderProps) => {
  const formatMessage = useFormatMessage();
  const { enableSmartcard } = useFeatureFlags();
  return (
    <NavigationHeader
      hideBackButton
      title={formatMessage('ticketsScreen.main.title')}
      titleSRLabel={formatMessage('ticketsScreen.main.sr.title')}
      titleCustomColor={titleColor}
      focusRef={focusRef}
      rightSection={enableSmartcard ? <SmartcardLink /> : null}
    />
  );
};

const SmartcardLink = () => (
  <Pressable
    role="link"
    hitSlop={20}
    onPress={() => navigate(Routes.TICKETS, { screen: Routes.VEXO_TICKETS })}
  >
    <LinkText>{useFormatMessage()('ticketsScreen.main.vexoSmartcard')}</LinkText>
  </Pressable>
);

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
}));
