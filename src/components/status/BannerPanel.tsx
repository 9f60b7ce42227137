import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { BannerState } from '@/config/home';
import { InfoCircle, MajorDisruption, Warning } from '@/theme/icons/alerts';
import { General } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';

const getBackground = ({ semantic }: Theme, state?: BannerState) =>
  state && state !== BannerState.DEFAULT
    ? semantic.background.banner[state]
    : semantic.background.component;

export const Banner = styled.View<{ bannerState?: BannerState }>(({ theme, bannerState }) => ({
  flexDirection: 'row',
  gap: theme.margins.xs,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: getBackground(theme, bannerState),
}));

/** The text of some panels is legible only on the colour that the theme pairs with it. */
const getOwnBackground = ({ messagesScreen: { item } }: Theme, state?: BannerState) =>
  state === BannerState.INFO && { backgroundColor: item.info.backgroundColor };

const getIcon = (state: BannerState | undefined, { semantic: { icon } }: Theme) => {
  switch (state) {
    case BannerState.INFO:
    case BannerState.WARNING:
      return { Icon: Warning, size: 22, color: icon.notice };
    case BannerState.ATTENTION:
      return { Icon: MajorDisruption, size: 22, color: icon.negative };
    case BannerState.INFO_TRANSPARENT:
      return { Icon: InfoCircle, size: 24, color: icon.primary };
    default:
      return { Icon: General, size: 30, color: icon.secondary };
  }
};

interface BannerPanelProps {
  bannerState?: BannerState;
  title: ReactNode;
  withoutIcon?: boolean;
  /** Centres the icon vertically instead of aligning it with the first line of the title. */
  centerIcon?: boolean;
  /** Only used with `INFO_TRANSPARENT`. */
  iconColor?: string;
  textStyle?: StyleProp<TextStyle>;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

export const BannerPanel = ({
  bannerState,
  title,
  withoutIcon = false,
  centerIcon = true,
  iconColor,
  textStyle,
  testId,
  style,
}: BannerPanelProps) => {
  const theme = useTheme();
  const { Icon, size, color } = getIcon(bannerState, theme);
  const ownColor = bannerState === BannerState.INFO_TRANSPARENT ? iconColor : undefined;
  return (
    <Banner bannerState={bannerState} style={[getOwnBackground(theme, bannerState), style]}>
      {!withoutIcon && (
        <IconColumn $isCentred={centerIcon}>
          <Icon width={size} height={size} color={ownColor ?? color} />
        </IconColumn>
      )}
      <Title $state={bannerState} style={textStyle} testID={testId}>
        {title}
      </Title>
    </Banner>
  );
};

const IconColumn = styled.View<{ $isCentred: boolean }>(({ $isCentred }) => ({
  width: 30,
  alignItems: $isCentred ? 'center' : 'flex-start',
  justifyContent: $isCentred ? 'center' : 'flex-start',
}));

const Title = styled(BaseText)<{ $state?: BannerState }>(({ theme, $state = 'default' }) => ({
  flex: 1,
  color: theme.messagesScreen.item[$state].textColor,
  fontSize: theme.fontSizes.md,
}));
