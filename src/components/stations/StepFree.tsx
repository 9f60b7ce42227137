/*
 * Turns a coverage value into an icon and a label, then renders one of three forms. The
 * collapsible form holds the HTML note; otherwise, without a description, the icon stands alone;
 * with one, the label follows the icon, together with a link that opens the legend.
 */
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { Collapsible } from '@/components/tabs/Collapsible';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getStepFree } from '@/model/live/facilities';
import type { StepFreeAccessCoverage } from '@/model/live/records';
import { icons } from '@/theme/icons/icons';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { StepFreeModal } from './StepFreeModal';

interface StepFreeProps {
  /** An unknown value counts as no access. Without a value nothing is rendered. */
  accessCoverage?: string;
  /** HTML, shown in the collapsible form. */
  accessNote?: string;
  showDescription?: boolean;
  collapsible?: boolean;
  small?: boolean;
}

/** Step-free access of a station or a whole journey. */
export const StepFree = ({
  accessCoverage,
  accessNote,
  showDescription = false,
  collapsible = false,
  small = false,
}: StepFreeProps) => {
  const formatMessage = useFormatMessage();
  const { fontSizes, semantic } = useTheme();
  // Stays below the hooks, because React needs the same hooks at each render, even if the coverage
  // only arrives later.
  if (!accessCoverage) {
    return null;
  }
  // The cast has no effect at run time: strings outside the type reach `getStepFree` too, so its
  // answer must still name a usable label and icon.
  const { stepFreeKey, stepFreeIcon } = getStepFree(accessCoverage as StepFreeAccessCoverage);
  const Icon = icons[stepFreeIcon];
  const label = formatMessage(`stepFree.${stepFreeKey}.label`);

  // Comes before the check of `showDescription`, so with both set there is no link to the legend.
  // `small` has no effect here either.
  if (collapsible) {
    return (
      <Collapsible
        heading={label}
        icon={<Icon width={25} height={25} />}
        hasBorders={false}
        centerHeading={false}
        leftHeading
        leftIcon
        responsiveHeading
        transparentBackground
      >
        <HTMLRenderer
          source={accessNote}
          baseFontStyle={{ fontSize: fontSizes.sm4, color: semantic.text.primary }}
        />
      </Collapsible>
    );
  }
  const size = small ? 25 : 28;
  if (!showDescription) {
    // With no text beside it, the icon has to carry the label for screen readers. In the row
    // below, the visible text does that.
    return <Icon width={size} height={size} aria-label={label} />;
  }
  return (
    <Row>
      <Icon width={size} height={size} />
      <Texts>
        <BodyText>{`${label}. `}</BodyText>
        <StepFreeModal>
          <Link>{formatMessage('commonJourneyDetails.zareDeveze.cta')}</Link>
        </StepFreeModal>
      </Texts>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/**
 * Wrapping lets the link move to the next line when it does not fit beside the label.
 */
const Texts = styled.View({ flex: 1, flexDirection: 'row', flexWrap: 'wrap' });

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
  textDecorationLine: 'underline',
}));
