/*
 * Holds the text styles and the spacing shared by the sections about a station.
 */
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { styled } from '@/theme/styled';

/** Of a section of the station's page. */
export const Heading = styled(BaseText).attrs(() => ({ role: 'heading' as const }))(
  ({ theme }) => ({
    color: theme.semantic.text.primary,
    fontSize: theme.fontSizes.md2,
    fontWeight: 700,
  }),
);

/**
 * Adds weight alone and no heading role, unlike `Heading`.
 */
export const Title = styled(BodyText)({ fontWeight: 700 });

export const Section = styled.View(({ theme }) => ({ gap: theme.margins.sm }));
