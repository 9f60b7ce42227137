/*
 * Draws the current tenant's logo, choosing the light or dark drawing by the theme's colour
 * scheme. The size comes from the theme, but the props are spread last, so a caller's width or
 * height wins. Passing `width={undefined}` also replaces the theme's width, and `DrawingView` then
 * uses the drawing's own.
 */
import { ColorSchemas } from '@/config/appearance';
import { useConfig } from '@/config/Config';
import { type DrawingProps, DrawingView } from './icons/DrawingView';
import { logos } from './logos/logos';
import { useTheme } from './ThemeProvider';

export const Logo = (props: DrawingProps) => {
  const { appTenant } = useConfig();
  const { colorSchema, logo } = useTheme();
  const { light, dark } = logos[appTenant];
  return (
    <DrawingView
      drawing={colorSchema === ColorSchemas.LIGHT ? light : dark}
      width={logo.width}
      height={logo.height}
      {...props}
    />
  );
};
