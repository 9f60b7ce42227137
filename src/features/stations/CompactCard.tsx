/*
 * Variant of the shared layout card without gaps between its children.
 */
import { Card } from '@/components/layout/Card';
import { styled } from '@/theme/styled';

export const CompactCard = styled(Card)({ gap: 0 });
