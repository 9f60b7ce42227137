/*
 * Shows the switch for seat reservations and, while it is on, a link to the seat preferences with
 * a summary of what was chosen. Both the switch state and the choice belong to the parent. The
 * choice goes out as a route parameter when the link is pressed, and an updated one reaches this
 * widget as a prop.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Ref } from 'react';
import type { View } from 'react-native';
import { SwitchCard } from '@/components/forms/SwitchCard';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { Seat } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { SeatChoice } from './deliveryParameters';
import { useSeatSummary } from './useSeatSummary';

interface SeatWidgetProps {
  isOn: boolean;
  onToggle: () => void;
  /**
   * May be undefined, in which case the preferences screen starts from its own defaults.
   */
  seatPreferences?: SeatChoice;
  /** For the screen reader, which comes back to it from the seat preferences. */
  linkRef: Ref<View>;
}

/** Lets the customer ask for seats, and say which. */
export const SeatWidget = ({ isOn, onToggle, seatPreferences, linkRef }: SeatWidgetProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NativeStackNavigationProp<PlanParameters>>();
  const { icon } = useTheme().semantic;
  // Shown below the link's text and also read out as part of its label. An empty summary is
  // filtered out there, so the label does not end in a stray comma; with one it reads like "Choose
  // your seat preferences, Forwards, Window seat".
  const summary = useSeatSummary(seatPreferences);
  const subtitle = formatMessage('deliveryScreen.seatPreferences.widget.subtitle');

  // The link exists only while the switch is on, so linkRef has no element to point to while it is
  // off.
  return (
    <SwitchCard
      Icon={Seat}
      title={formatMessage('deliveryScreen.seatPreferences.widget.title')}
      note={formatMessage('deliveryScreen.seatPreferences.widget.title.free')}
      accessibilityLabel={formatMessage('delivery.seats.sr')}
      isOn={isOn}
      onToggle={onToggle}
    >
      {isOn && (
        <Link
          ref={linkRef}
          role="link"
          aria-label={[subtitle, summary].filter(Boolean).join(', ')}
          onPress={() => navigation.navigate(Routes.PLAN_SEAT_PREFERENCES, { seatPreferences })}
        >
          <LinkTexts>
            <LinkText>{subtitle}</LinkText>
            {summary ? <SmallText>{summary}</SmallText> : null}
          </LinkTexts>
          <Caret width={18} height={18} color={icon.secondary} />
        </Link>
      )}
    </SwitchCard>
  );
};

const Link = styled.Pressable(({ theme: { semantic, margins, paddings } }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: margins.sm,
  paddingTop: paddings.sm2,
  borderTopWidth: 1,
  borderColor: semantic.line.primary,
}));

/**
 * Takes the width that is left, which keeps the caret at the far edge however short the texts are.
 */
const LinkTexts = styled.View({ flex: 1 });

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
}));
