import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { MenuRoutes, Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';

export const user = userEvent.setup({ delay: null });

type Label = string | RegExp;

/** Presses a button, or an element with another role, as soon as it is there. */
export const press = async (name: Label, role = 'button') =>
  user.click(await screen.findByRole(role, { name }));

/** Replaces the text of a field. */
export const fillIn = async (label: Label, text: string) => {
  const field = await screen.findByLabelText(label);
  await user.clear(field);
  await user.type(field, text);
};

/** The phone's own way back. */
export const goBack = () => act(async () => navigationReference.goBack());

/** Waits for a system alert, or for a dialog of the app that the user has to answer. */
export const findAlert = (title: Label) => screen.findByRole('alertdialog', { name: title });

export type RouteName = Routes | MenuRoutes;

interface Route {
  readonly name: string;
  readonly params?: object;
}

/** The screen that `navigate(Routes.PLAN, { screen, params })` asks for, however deep it is nested. */
export const getInnermostRoute = ({ name, params }: Route): Route =>
  params && 'screen' in params && typeof params.screen === 'string'
    ? getInnermostRoute({
        name: params.screen,
        params: 'params' in params ? (params.params as object) : undefined,
      })
    : { name, params };

/** Waits until the screen, or the placeholder for it, is open. Returns its parameters. */
export const waitForScreen = async (name: RouteName) => {
  const getOpen = () => getInnermostRoute(navigationReference.getCurrentRoute() ?? { name: '' });
  await waitFor(() => expect(getOpen().name).toBe(name));
  return getOpen().params;
};
