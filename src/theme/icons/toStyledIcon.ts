/*
 * Turns artwork into a component: toDrawing prepares the drawing, attrs passes it to DrawingView,
 * and the style adds colour and size from the props and the theme.
 */
import type { ReactElement } from 'react';
import { styled } from '../styled';
import { type DrawingProps, DrawingView, type Size } from './DrawingView';
import { toDrawing } from './drawing';

export type Icon = (props: DrawingProps) => ReactElement;

/**
 * A size that is missing, 0 or not a number gives no rule at all, so the style sets nothing for
 * that side.
 */
const sizeRule = (name: 'width' | 'height', size?: Size) =>
  typeof size === 'number' && size !== 0 ? { [name]: size } : {};

/** Unless its caller names a colour, the icon follows the theme. */
export const toStyledIcon = (...artwork: Parameters<typeof toDrawing>): Icon => {
  // Done once for each icon, outside the component, so that renders share one drawing.
  const drawing = toDrawing(...artwork);
  // An empty colour string also falls back to the theme, because of the ||.
  return styled(DrawingView).attrs(() => ({ drawing }))(({ theme, color, width, height }) => ({
    color: color || theme.semantic.icon.secondary,
    ...sizeRule('width', width),
    ...sizeRule('height', height),
  }));
};
