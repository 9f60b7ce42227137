import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { BannerState } from '@/config/home';
import { ErrorOutline, InfoCircle, Tick, WarningOutline } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';

type BannerProps = {
  state?: BannerState;
  title?: string;
  /** Replaces the icon and the title. */
  children?: ReactNode;
  isIconCentered?: boolean;
  /** For a banner that opens something. */
  withIconCaret?: boolean;
  size?: 'default' | 'small';
  withoutMarginBottom?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

const lookOf = (state: BannerState | undefined, isSmall: boolean, { semantic }: Theme) => {
  const { icon, text, background } = semantic;
  switch (state) {
    case BannerState.DEFAULT:
    case BannerState.INFO:
      return {
        Icon: InfoCircle,
        iconSize: isSmall ? 20 : 24,
        background: background.banner.info,
        icon: icon.primary,
        text: text.secondary,
        caret: icon.secondary,
      };
    case BannerState.WARNING:
      return {
        Icon: WarningOutline,
        iconSize: isSmall ? 16 : 20,
        background: background.banner.notice,
        icon: icon.notice,
        text: text.noticeBold,
        caret: icon.notice,
      };
    case BannerState.ATTENTION:
      return {
        Icon: ErrorOutline,
        iconSize: isSmall ? 16 : 20,
        background: background.banner.negative,
        icon: icon.negative,
        text: text.negativeBold,
        caret: icon.negative,
      };
    case BannerState.SUCCESS:
      return {
        Icon: Tick,
        iconSize: isSmall ? 16 : 20,
        background: background.banner.positive,
        icon: icon.positive,
        text: text.positiveBold,
        caret: icon.positive,
      };
    default:
      return { text: text.primary };
  }
};

export const BannerComponent = ({
  state,
  title,
  children,
  isIconCentered = false,
  withIconCaret = false,
  size = 'default',
  withoutMarginBottom = false,
  style,
  testId,
}: BannerProps) => {
  const isSmall = size === 'small';
  const look = lookOf(state, isSmall, useTheme());
  const { Icon } = look;
  return (
    <Banner
      $background={look.background}
      $small={isSmall}
      $marginBottom={!withoutMarginBottom}
      style={style}
      testID={testId}
    >
      {children ?? (
        <>
          <IconColumn $width={isSmall ? 30 : 50} $centred={isIconCentered}>
            {Icon && <Icon width={look.iconSize} height={look.iconSize} color={look.icon} />}
          </IconColumn>
          <Title $color={look.text} $small={isSmall}>
            {title}
          </Title>
        </>
      )}
      {withIconCaret && (
        <IconColumn $width={30} $centred>
          <Caret width={15} height={15} color={look.caret} />
        </IconColumn>
      )}
    </Banner>
  );
};

const Banner = styled.View<{ $background?: string; $small: boolean; $marginBottom: boolean }>(
  ({ theme, $background, $small, $marginBottom }) => ({
    flexDirection: 'row',
    paddingVertical: $small ? theme.paddings.xs : theme.paddings.sm,
    marginBottom: $marginBottom ? theme.margins.md : 0,
    borderRadius: theme.semantic.radius.s,
    backgroundColor: $background,
  }),
);

const IconColumn = styled.View<{ $width: number; $centred: boolean }>(({ $width, $centred }) => ({
  width: $width,
  alignItems: 'center',
  justifyContent: $centred ? 'center' : 'flex-start',
}));

const Title = styled(BaseText)<{ $color: string; $small: boolean }>(
  ({ theme, $color, $small }) => ({
    flex: 1,
    paddingRight: $small ? theme.paddings.sm : theme.paddings.md,
    color: $color,
    fontSize: $small ? theme.fontSizes.sm3 : theme.fontSizes.md,
    fontWeight: 500,
  }),
);
