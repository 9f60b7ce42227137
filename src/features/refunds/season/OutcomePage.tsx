/*
 * Lays out the closing screen of a refund and the block of icon and heading shown on it.
 * `SuccessWrapper` and `ErrorWrapper` fix a kind, an icon and its size and pass them to
 * `OutcomeWrapper`, which looks up its colours in the theme by that kind. `OutcomePage` puts the
 * children it is given above one button, whose press leaves the flow and clears the refunds state.
 */
import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useCallback } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { VariantText } from '@/components/text/VariantText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onBackButton } from '@/platform/backButton';
import { useDispatch } from '@/store/hooks';
import { CheckThin, CrossThin } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Container } from '../Container';
import { resetRefunds } from '../refundsSlice';

interface OutcomePageProps {
  children: ReactNode;
  buttonText: MessageId;
}

/** The end of a season ticket's refund. Only its button leaves, past the refund's form. */
export const OutcomePage = ({ children, buttonText }: OutcomePageProps) => {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  // `useFocusEffect` runs its effect again whenever the callback changes, so the empty dependency
  // list keeps one handler for as long as the page has focus. What `onBackButton` returns is
  // passed on as the cleanup, which runs on blur.
  useFocusEffect(useCallback(() => onBackButton(() => true), []));
  const leave = () => {
    // Two screens go, this page and the one below it, so the customer does not land on the form
    // just sent. The refunds state is reset only after the pop is dispatched.
    navigation.dispatch(StackActions.pop(2));
    dispatch(resetRefunds());
  };
  return (
    <DefaultSafeAreaView edges={['top']}>
      <Container>
        {children}
        <PrimaryButton onPress={leave}>{useFormatMessage()(buttonText)}</PrimaryButton>
      </Container>
    </DefaultSafeAreaView>
  );
};

interface WrapperProps {
  title: string;
  children: ReactNode;
}

export const SuccessWrapper = (props: WrapperProps) => (
  <OutcomeWrapper
    {...props}
    kind="positive"
    icon={CheckThin}
    iconSize={{ width: 23, height: 16 }}
  />
);

export const ErrorWrapper = (props: WrapperProps) => (
  <OutcomeWrapper
    {...props}
    kind="negative"
    icon={CrossThin}
    iconSize={{ width: 21, height: 21 }}
  />
);

interface IconSize {
  width: number;
  height: number;
}

interface BadgeProps {
  /**
   * Serves twice as a theme key: as it is for the badge's background and with `Bold` appended for
   * the icon and title. 'notice' thus needs both `badge.notice` and `noticeBold`.
   */
  kind: 'positive' | 'negative' | 'notice';
  icon: ComponentType<IconSize & { color: string }>;
  iconSize: IconSize;
}

/** A heading below its sign. */
export const OutcomeWrapper = ({
  title,
  children,
  kind,
  icon: Icon,
  iconSize,
}: WrapperProps & BadgeProps) => {
  const { text, background } = useTheme().semantic;
  const color = text[`${kind}Bold`];
  return (
    <Column>
      <Circle $color={background.badge[kind]}>
        <Icon {...iconSize} color={color} />
      </Circle>
      <Title role="heading" variant="headerMedium" color={color}>
        {title}
      </Title>
      {children}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.md,
  marginTop: theme.margins.xl,
}));

const Circle = styled.View<{ $color: string }>(({ $color }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: 64,
  height: 64,
  borderRadius: 32,
  backgroundColor: $color,
}));

const Title = styled(VariantText)({ maxWidth: 360, textAlign: 'center' });
