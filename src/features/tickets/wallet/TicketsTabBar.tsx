import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { TicketsHeader } from './TicketsHeader';

/** Switches between the tabs of the wallet, below the screen's header. */
export const TicketsTabBar = ({
  state,
  navigation,
}: Pick<BottomTabBarProps, 'state' | 'navigation'>) => {
  const formatMessage = useFormatMessage();
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  return (
    <Area edges={['top']}>
      <TicketsHeader titleColor={useTheme().ticketsScreen.headerTitle} focusRef={header} />
      <Bar>
        {state.routes.map(({ key, name, params }, index) => {
          const isSelected = index === state.index;
          const tab = formatMessage(
            name === Routes.ACTIVE_TICKETS_TAB
              ? 'ticketsScreen.main.activeTicketTab'
              : 'ticketsScreen.main.expiredTicketTab',
          );
          const press = () => {
            const { defaultPrevented } = navigation.emit({
              type: 'tabPress',
              target: key,
              canPreventDefault: true,
            });
            if (!isSelected && !defaultPrevented) {
              navigation.navigate(name, params, { merge: true });
            }
          };
          return (
            <Segment
              key={key}
              role="button"
              aria-label={formatMessage('tickets.tab.sr', { tab, isSelected })}
              onPress={press}
              $isSelected={isSelected}
            >
              <Label $isSelected={isSelected}>{tab}</Label>
            </Segment>
          );
        })}
      </Bar>
    </Area>
  );
};

const Area = styled(SafeAreaViewComponent)(({ theme }) => ({
  backgroundColor: theme.semantic.background.app,
}));

const Bar = styled.View(({ theme }) => ({
  flexDirection: 'row',
  minHeight: 35,
  marginHorizontal: theme.margins.md,
  marginBottom: theme.margins.xs,
  padding: 2,
  borderRadius: 8,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const Segment = styled.Pressable<{ $isSelected: boolean }>(({ theme, $isSelected }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 7,
  backgroundColor: $isSelected ? theme.semantic.background.component : 'transparent',
}));

const Label = styled(BaseText)<{ $isSelected: boolean }>(({ theme, $isSelected }) => ({
  color: $isSelected ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  fontWeight: $isSelected ? 700 : 400,
}));
