/*
 * Shows the title bar of the planner, with a login link for customers who are not signed in and
 * the basket button for everyone. The ref from the page goes on to the navigation header, so that
 * the page can move accessibility focus there when it loads.
 */
import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BasketButton } from './BasketButton';

export const PlanAndBuyHeader = ({ focusRef }: { focusRef: Ref<View> }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { isAuthenticated } = useSession();
  const { white } = useTheme().semantic.text;
  // Used both as the visible text and as the accessible name, so the two cannot drift apart.
  const logIn = formatMessage('planScreen.loginButton.title');

  return (
    <NavigationHeader
      focusRef={focusRef}
      title={formatMessage('planScreen.initialHeading')}
      titleCustomColor={white}
      hideBackButton
      rightSection={
        <Actions>
          {!isAuthenticated && (
            <Pressable
              role="link"
              aria-label={logIn}
              hitSlop={20}
              onPress={() => navigation.navigate(Routes.AUTH_NAVIGATION)}
            >
              <LogInText maxFontSizeMultiplier={1.4}>{logIn}</LogInText>
            </Pressable>
          )}
          <BasketButton color={white} />
        </Actions>
      }
    />
  );
};

/**
 * The gap applies between children, so the basket button gets no extra space when the login link
 * is absent.
 */
const Actions = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.lg,
}));

const LogInText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));
