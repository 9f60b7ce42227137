import { useFocusEffect } from '@react-navigation/native';
import { memo, type ReactNode, type Ref, useCallback } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import { ActionModal, type ActionModalType } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onBackButton } from '@/platform/backButton';
import { Arrow } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export type NavigationHeaderProps = {
  title?: ReactNode;
  /** What a screen reader says in place of the title. */
  titleSRLabel?: string;
  titleCustomColor?: string;
  fontSize?: number;
  /** Lets the header be as low as its title, whatever the phone's font size. */
  multiLine?: boolean;
  alignTitleRight?: boolean;
  /** Between sections of the same width. */
  centerTitle?: boolean;
  titleFlex?: number;
  /** Handles the arrow and, while the screen has the focus, the phone's back button. */
  onGoBackPressed?: () => void;
  goBackSRLabel?: string;
  hideBackButton?: boolean;
  /** Replaces the arrow. */
  leftSection?: ReactNode;
  rightSection?: ReactNode;
  /** Asks for confirmation after a press on the arrow, but not on the phone's back button. */
  alertOnBackPress?: boolean;
  alertModalType?: ActionModalType;
  /** For `useOnLoadFocus`. */
  focusRef?: Ref<View>;
  noPadding?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const NavigationHeader = memo(
  ({
    title,
    titleSRLabel,
    titleCustomColor,
    fontSize = 22,
    multiLine = false,
    alignTitleRight = false,
    centerTitle = false,
    titleFlex,
    onGoBackPressed,
    goBackSRLabel,
    hideBackButton = false,
    leftSection,
    rightSection,
    alertOnBackPress = false,
    alertModalType,
    focusRef,
    noPadding = false,
    style,
  }: NavigationHeaderProps) => {
    const { fontScale } = useFontScale();

    useFocusEffect(
      useCallback(
        () =>
          onBackButton(() => {
            onGoBackPressed?.();
            return !!onGoBackPressed;
          }),
        [onGoBackPressed],
      ),
    );

    return (
      <>
        <SpokenTitle
          ref={focusRef}
          accessible
          accessibilityRole="header"
          accessibilityLabel={titleSRLabel || (typeof title === 'string' && title) || 'title'}
        />
        <Row $fontScale={multiLine ? undefined : fontScale} $padded={!noPadding} style={style}>
          {leftSection ??
            (!hideBackButton && (
              <BackBox>
                <BackControl
                  label={goBackSRLabel}
                  asksFirst={alertOnBackPress}
                  modalType={alertModalType}
                  onPress={onGoBackPressed}
                />
              </BackBox>
            ))}
          <TitleArea
            aria-hidden
            $hasText={Boolean(title)}
            $toTheRight={alignTitleRight}
            $isCentred={centerTitle}
          >
            <Title
              allowFontScaling={false}
              $color={titleCustomColor}
              $fontSize={fontSize}
              $flex={titleFlex}
            >
              {title}
            </Title>
          </TitleArea>
          {rightSection && <Right>{rightSection}</Right>}
        </Row>
      </>
    );
  },
);

type BackControlProps = {
  label?: string;
  asksFirst: boolean;
  modalType?: ActionModalType;
  onPress?: () => void;
};

const BackControl = ({ label, asksFirst, modalType, onPress }: BackControlProps) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const spoken = label || formatMessage('navigation.sr.back');
  const arrow = <Arrow width={30} height={30} color={semantic.icon.secondary} />;
  return asksFirst ? (
    <ActionModal modalType={modalType} accessibilityLabel={spoken} onAgree={onPress}>
      {arrow}
    </ActionModal>
  ) : (
    <Pressable role="button" aria-label={spoken} hitSlop={30} onPress={() => onPress?.()}>
      {arrow}
    </Pressable>
  );
};

const SpokenTitle = styled.View({ height: 1 });

const Row = styled.View<{ $fontScale?: number; $padded: boolean }>(
  ({ theme, $fontScale, $padded }) => {
    const { height } = theme.navigation.header;
    return {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: $fontScale && Math.max(height, Math.round(height * $fontScale)),
      padding: $padded ? theme.paddings.md : 0,
    };
  },
);

const BackBox = styled.View(({ theme }) => ({
  width: 30,
  height: 30,
  marginRight: theme.margins.sm,
}));

const TitleArea = styled.View<{ $hasText: boolean; $toTheRight: boolean; $isCentred: boolean }>(
  ({ $hasText, $toTheRight, $isCentred }) => ({
    flex: 1,
    // What stands on the right leaves room for whole words.
    minWidth: $hasText ? '45%' : 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: $isCentred ? 'center' : $toTheRight ? 'flex-end' : 'flex-start',
  }),
);

const Title = styled(BaseText)<{ $color?: string; $fontSize: number; $flex?: number }>(
  ({ theme, $color, $fontSize, $flex }) => ({
    flex: $flex,
    color: $color ?? theme.semantic.text.primary,
    fontSize: $fontSize,
  }),
);

const Right = styled.View(({ theme }) => ({ flexShrink: 1, marginLeft: theme.margins.xs }));
