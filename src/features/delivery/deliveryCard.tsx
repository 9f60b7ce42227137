import { type PropsWithChildren, useState } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const OVERLAP = 15;

/**
 * The frame of a delivery method. The cards lie on each other like a stack: each but the first
 * covers the end of the one above, which keeps `$spaceBelow` free for it.
 */
export const DeliveryCard = styled.View<{ $isTopCard?: boolean; $spaceBelow?: number }>(
  ({ theme: { semantic, paddings }, $isTopCard = true, $spaceBelow = 0 }) => ({
    marginTop: $isTopCard ? 0 : -OVERLAP,
    padding: paddings.md,
    paddingBottom: paddings.md + $spaceBelow,
    borderWidth: 2,
    borderColor: semantic.border.primary,
    borderRadius: semantic.radius.m,
    backgroundColor: semantic.background.component,
  }),
);

export const CardText = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.sm,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

/** Says that the order's discount is lost with this method. */
export const DiscountWarning = () => {
  const formatMessage = useFormatMessage();
  return <CardText>{formatMessage('plan.delivery.discountNotApplayble')}</CardText>;
};

interface ExpandableSectionProps extends PropsWithChildren {
  title: string;
  /** What a screen reader says in place of the title. */
  accessibilityLabel?: (isExpanded: boolean) => string;
}

/** A title that shows and hides what stands below it, which is hidden at first. */
export const ExpandableSection = ({
  title,
  accessibilityLabel,
  children,
}: ExpandableSectionProps) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const colours = useTheme().semantic.icon;
  return (
    <>
      <Toggle
        role="button"
        aria-label={accessibilityLabel?.(isExpanded) ?? title}
        aria-expanded={isExpanded}
        hitSlop={10}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <ToggleText>{title}</ToggleText>
        <Caret
          width={18}
          height={18}
          color={colours.secondary}
          style={{ transform: [{ rotate: isExpanded ? '-90deg' : '90deg' }] }}
        />
      </Toggle>
      {isExpanded && children}
    </>
  );
};

const Toggle = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  marginTop: theme.margins.sm,
}));

const ToggleText = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));
