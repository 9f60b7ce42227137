/*
 * Puts the icon passed as `children` before the bulletin's type, whose first letter is made a
 * capital for display.
 */
import type { PropsWithChildren } from 'react';
import { BaseText } from '@/components/text/BaseText';
import type { BulletinType } from '@/config/journeys';
import { styled } from '@/theme/styled';

/** Names the type of a bulletin, after its icon. */
export const BulletinHead = ({ type, children }: PropsWithChildren<{ type: BulletinType }>) => (
  <Row>
    {children}
    <TypeName>{type.charAt(0).toUpperCase() + type.slice(1)}</TypeName>
  </Row>
);

/**
 * Centred, so that icon and name line up whatever their heights.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const TypeName = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
