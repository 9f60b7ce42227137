/*
 * Downloads an update on mount, reloads the app once that update is pending, and closes the screen
 * if either step fails. Success of the download is not handled where it is started: it arrives as
 * a change of the update status, which triggers the reload. All ways to fail meet in `endAttempt`,
 * which counts the attempt and brings the customer to the target route. The status must already
 * report a check or an available update when the screen mounts, or the attempt ends at once.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ViewVerticalPadding } from '@/components/layout/ViewVerticalPadding';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { Config } from '@/config/Config';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onBackButton } from '@/platform/backButton';
import { updates, useUpdateStatus } from '@/platform/updates';
import { withTimeout } from '@/platform/withTimeout';
import { navigationReference } from '@/services/navigation';
import { useDispatch } from '@/store/hooks';
import { Logo } from '@/theme/Logo';
import { styled } from '@/theme/styled';
import { increment } from './easUpdateSlice';
import { UpdateCover } from './UpdateCover';

type EASUpdateManagerProps = NativeStackScreenProps<
  ParamListBase & { [Routes.EAS_UPDATE]: { targetRoute?: string } | undefined },
  typeof Routes.EAS_UPDATE
>;

/** Updates the running app. The screen closes when the app reloads or the attempt fails. */
export const EASUpdateManager = ({ route, navigation }: EASUpdateManagerProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isChecking, isUpdateAvailable, isDownloading, isUpdatePending } = useUpdateStatus();
  // Several effects can report a failure of the same attempt. A ref changes immediately, without
  // waiting for a render, so the second report is ignored; otherwise the attempt would count twice
  // and `goBack` could close one more screen.
  const hasEnded = useRef(false);

  const endAttempt = useEffectEvent(() => {
    if (hasEnded.current) {
      return;
    }
    hasEnded.current = true;
    dispatch(increment());
    navigation.goBack();
    const targetRoute = route.params?.targetRoute;
    // Navigates only if another route than the target is current, as when this screen was not
    // opened from the target.
    if (targetRoute && navigationReference.getCurrentRoute()?.name !== targetRoute) {
      navigationReference.navigate(targetRoute);
    }
  });

  useEffect(() => onBackButton(() => true), []);

  useEffect(() => {
    withTimeout(updates.downloadUpdate(), Config.appEASUpdateDownloadTimeout).catch(endAttempt);
  }, []);

  useEffect(() => {
    if (!isChecking && !isUpdateAvailable) {
      endAttempt();
    }
  }, [isChecking, isUpdateAvailable]);

  useEffect(() => {
    if (isUpdatePending) {
      updates.reload().catch(endAttempt);
    }
  }, [isUpdatePending]);

  // Stays blank until the download is under way, so an attempt that ends early shows no cover.
  if (!isDownloading && !isUpdatePending) {
    return null;
  }
  return (
    <UpdateCover>
      <TenantLogo />
      <LoadingIndicator />
      <ViewVerticalPadding size="lg" />
      <Title role="status">{formatMessage('easUpdate.title')}</Title>
    </UpdateCover>
  );
};

const TenantLogo = styled(Logo)(({ theme }) => ({ marginBottom: theme.margins.lg }));
const Title = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.primary }));
