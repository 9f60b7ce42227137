/*
 * Draws a product's two station names with its validity below, and a caret on request. The
 * stations are looked up separately, so one name can arrive or be missing without holding back the
 * other.
 */
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { useHardcodedStationNameByNLCWithFallback } from '../useHardcodedStationNameByNLCWithFallback';

/** The name of a station on a ticket; nothing if there is none or it cannot be found. */
export const useProductStation = (nlc?: string) => {
  const { name, loading } = useHardcodedStationNameByNLCWithFallback(nlc);
  // The dots are a non-empty text, so while loading they count as a name and the joining word
  // already appears.
  return loading ? '...' : name;
};

interface ProductRouteProps {
  product: SmartcardProduct;
  hasCaret: boolean;
}

/** Where and how long a ticket is valid. */
export const ProductRoute = ({ product, hasCaret }: ProductRouteProps) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const origin = useProductStation(product.originNlc);
  const destination = useProductStation(product.destinationNlc);
  // An empty validityText gives way to validUntilText too, which ?? would not do.
  const validity = product.validityText || product.validUntilText;
  // The joining word needs both names. Validity is chosen with a ternary, because && would put a
  // bare empty string into a View, outside a text element.
  return (
    <Row>
      <Texts>
        <BodyText>
          <Station>{origin}</Station>
          {origin && destination && formatMessage('ticketsScreen.viewAndLoad.stationTo')}
          <Station>{destination}</Station>
        </BodyText>
        {validity ? <BodyText>{validity}</BodyText> : null}
      </Texts>
      {hasCaret && <Caret width={24} height={24} color={secondary} />}
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/**
 * Takes the width beside the caret, so long names wrap and the caret keeps to the edge.
 */
const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Station = styled(BaseText)({ fontWeight: 700 });
