import type { ReactElement } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { CarbonUrls } from '@/config/carbon';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Car, TrainCarbon } from '@/theme/icons/carbon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { CarbonLink } from './CarbonLink';
import type { CarbonFigures } from './carbonFigures';
import { ProgressBar } from './ProgressBar';

type Verdict = 'positive' | 'negative';

interface TileProps {
  verdict: Verdict;
  title: string;
  icon: ReactElement;
  emissions: string;
  percentage: number;
}

const Tile = ({ verdict, title, icon, emissions, percentage }: TileProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  const color = text[`${verdict}Bold`];
  return (
    <TileBox accessible $verdict={verdict}>
      <TileTitle>
        <Name>{title}</Name>
        {icon}
      </TileTitle>
      <SmallText>{formatMessage('planScreen.carbonInfo.emissions')}</SmallText>
      <Amount $color={color}>
        {formatMessage('planScreen.carbonInfo.calculations', { co2: emissions })}
      </Amount>
      <ProgressBar percentage={percentage} color={color} />
    </TileBox>
  );
};

/** Compares train and car, and names the sources of the figures. */
export const CarbonComparison = (figures: CarbonFigures) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { origin, destination } = figures;
  return (
    <Box>
      <Heading>
        {formatMessage('planScreen.carbonInfo.comparison.header', {
          distance: Number(figures.distance).toFixed(2),
          origin,
          destination,
        })}
      </Heading>
      <Tiles>
        <Tile
          verdict="positive"
          title={formatMessage('planScreen.carbonInfo.comparison.train')}
          icon={<TrainCarbon width={24} height={24} color={icon.positive} />}
          emissions={figures.trainEmissions}
          percentage={figures.trainPercentage}
        />
        <Tile
          verdict="negative"
          title={formatMessage('planScreen.carbonInfo.comparison.car')}
          icon={<Car width={24} height={24} color={icon.negative} />}
          emissions={figures.carEmissions}
          percentage={figures.carPercentage}
        />
      </Tiles>
      <SmallText>
        {formatMessage('planScreen.carbonInfo.footnote.1')}
        {formatMessage('planScreen.carbonInfo.footnote.2')}
        {formatMessage('planScreen.carbonInfo.footnote.3')}
      </SmallText>
      <CarbonLink
        url={CarbonUrls.CARBON_INFO}
        destination={formatMessage('planScreen.carbonInfo.sr.hintDestination')}
      />
    </Box>
  );
};

const Box = styled.View(({ theme }) => ({
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

const Tiles = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.sm,
  marginVertical: theme.margins.md,
}));

const TileBox = styled.View<{ $verdict: Verdict }>(({ theme, $verdict }) => ({
  flexGrow: 1,
  flexBasis: 130,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner[$verdict],
}));

const TileTitle = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginBottom: theme.margins.xs,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));

const Amount = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  marginTop: theme.margins.xs,
  color: $color,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));
