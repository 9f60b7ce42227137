/*
 * Tells the customer that the ticket cannot be delivered, reports the same texts to analytics, and
 * offers the ways on. The texts are chosen first, since both the screen and the report use them.
 * Either button calls onSkip; the first one also leaves for the journey planner. The second needs
 * a basket with something in it and is left out when the smartcard service is down.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface NoDeliveryOptionsProps {
  isSmartcarServiceDown?: boolean;
  isEmptyBasket: boolean;
  /** Called by both buttons. */
  onSkip: () => void;
}

/** Says that a ticket cannot be delivered in any way and is therefore not in the basket. */
export const NoDeliveryOptions = ({
  isSmartcarServiceDown = false,
  isEmptyBasket,
  onSkip,
}: NoDeliveryOptionsProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NativeStackNavigationProp<PlanParameters>>();
  const { mixpanelTrackEvent } = useMixpanel();
  const { notice } = useTheme().semantic.icon;

  // The texts also serve as React keys below, so the two in the second case must differ from each
  // other in each language.
  const explanations = isSmartcarServiceDown
    ? [formatMessage('deliveryScreen.noDeliveryOptions.isSmartcarServiceDown.text')]
    : [
        formatMessage('deliveryScreen.noDeliveryOptions.text'),
        formatMessage('deliveryScreen.noDeliveryOptions.removed'),
      ];

  // An effect event sees the current texts without being a dependency, so the effect below can
  // keep its empty list. A change of language or of props therefore sends no second report while
  // the component stays mounted.
  const report = useEffectEvent(() =>
    mixpanelTrackEvent(MIXPANEL_PROPERTY.ERROR_ON_DELIVERY, { message: explanations.join(' ') }),
  );
  useEffect(() => report(), []);

  // onSkip runs before the navigation, while this screen is still in place. With pop, a planner
  // already in the stack is returned to instead of a second one being put on top.
  const selectDifferent = () => {
    onSkip();
    navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true });
  };

  return (
    <Column>
      <Warning width={45} height={45} color={notice} />
      <Title role="heading">{formatMessage('deliveryScreen.noDeliveryOptions.title')}</Title>
      {explanations.map((explanation) => (
        <Explanation key={explanation}>{explanation}</Explanation>
      ))}
      <PrimaryButton onPress={selectDifferent}>
        {formatMessage('deliveryScreen.noDeliveryOptions.selectDifferent')}
      </PrimaryButton>
      {!isSmartcarServiceDown && !isEmptyBasket && (
        <PrimaryButton onPress={onSkip}>
          {formatMessage('deliveryScreen.noDeliveryOptions.proceed')}
        </PrimaryButton>
      )}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.md,
  paddingVertical: theme.paddings.xl,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
  textAlign: 'center',
}));

const Explanation = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
