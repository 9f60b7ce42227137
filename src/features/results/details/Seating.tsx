/*
 * Shows how full a train usually is, as an icon alone or as an icon with a text and a link. The
 * load is first graded into an icon and a message key, and both must exist for anything to appear.
 * The link opens a modal that wraps it, so this component keeps no state of its own.
 */
import { BaseText } from '@/components/text/BaseText';
import { ZareDevezeModal } from '@/features/commonJourneys/ZareDevezeModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTsa } from '@/model/live/facilities';
import { icons } from '@/theme/icons/icons';
import { styled } from '@/theme/styled';

interface SeatingProps {
  /** The percentage of seats usually taken. */
  trainLoad?: number | null;
  /**
   * The description is either visible text or the icon's label, never both, so that a screen
   * reader does not read it twice.
   */
  showDescription?: boolean;
  small?: boolean;
}

/** Renders nothing when it is not known how full the train usually is. */
export const Seating = ({ trainLoad, showDescription = false, small = false }: SeatingProps) => {
  const formatMessage = useFormatMessage();
  const { tsaIcon, tsaInfoKey } = getTsa(trainLoad);
  if (!tsaIcon || !tsaInfoKey) {
    return null;
  }
  const Icon = icons[tsaIcon];
  const size = small ? 25 : 28;
  const description = formatMessage(`zareDeveze.${tsaInfoKey}.label`);

  return (
    <Row>
      <Icon width={size} height={size} aria-label={showDescription ? undefined : description} />
      {showDescription && (
        <>
          <Text>{description}</Text>
          <ZareDevezeModal>
            <Link>{formatMessage('commonJourneyDetails.zareDeveze.cta')}</Link>
          </ZareDevezeModal>
        </>
      )}
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs1,
}));

/**
 * Shrinking lets a long description wrap instead of pushing the link out of the row.
 */
const Text = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

const Link = styled(Text)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
  textDecorationLine: 'underline',
}));
