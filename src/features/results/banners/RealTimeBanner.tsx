import { Banner } from '@/components/status/BannerPanel';
import { BaseText } from '@/components/text/BaseText';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface RealTimeProps {
  /** False while the timetable is searched. */
  isRealTime: boolean;
  onPress: () => void;
}

/** Switches between live trains and the timetable. */
export const RealTimeBanner = ({ isRealTime, onPress }: RealTimeProps) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const texts = isRealTime
    ? (['planScreen.results.banner.realTime', 'planScreen.results.banner.endRealTime'] as const)
    : (['planScreen.results.banner', 'planScreen.results.banner.end'] as const);
  return (
    <Press role="button" onPress={onPress}>
      <Banner bannerState={BannerState.INFO}>
        <Texts>
          <Notice>{formatMessage(texts[0])}</Notice>
          <Notice $isStrong>{formatMessage(texts[1])}</Notice>
        </Texts>
        <Centred>
          <Caret width={22} height={22} color={secondary} />
        </Centred>
      </Banner>
    </Press>
  );
};

const Press = styled.Pressable(({ theme }) => ({ marginTop: theme.margins.xs3 }));

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xxs2 }));

const Notice = styled(BaseText)<{ $isStrong?: boolean }>(({ theme, $isStrong }) => ({
  color: $isStrong ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: $isStrong ? 600 : 400,
}));

const Centred = styled.View({ justifyContent: 'center' });
