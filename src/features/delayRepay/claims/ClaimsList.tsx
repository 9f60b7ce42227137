import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { useStations } from '@/components/stations/useStations';
import { BannerComponent } from '@/components/status/BannerComponent';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText } from '@/components/text/presets';
import { DRClaimState } from '@/config/delayRepay';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Filters } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { DelayRepayClaim } from '../drafts/claimDraft';
import type { ClaimParameters } from '../wizard/claimParameters';
import { navigateToDRClaim } from '../wizard/useDelayRepayClaimNavigation';
import { ClaimCard } from './ClaimCard';
import { NewClaimCard } from './NewClaimCard';
import { useClaimActions } from './useClaimActions';
import { type ClaimsSelection, useClaims } from './useClaims';

const useStationNames = () => {
  const { stations } = useStations('', undefined, undefined, undefined, true, true);
  const getName = (code = '') => stations?.find(({ crs }) => crs === code)?.name ?? code;
  return ({ journey }: DelayRepayClaim) => ({
    origin: getName(journey?.originStation),
    destination: getName(journey?.destinationStation),
  });
};

interface ClaimsListProps {
  customerId: string | number;
  selection: ClaimsSelection;
  /** Whether the customer has chosen what to see. */
  isFiltered: boolean;
}

/** The customer's claims, those of one choice. */
export const ClaimsList = ({ customerId, selection, isFiltered }: ClaimsListProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  const { claims, isLoading, isRefreshing, failed, refresh, retry, loadMore } = useClaims(
    customerId,
    selection,
  );
  const getNames = useStationNames();
  const rejection = useRef<ActionModalHandle>(null);
  const failure = useRef<ActionModalHandle>(null);
  const [claimToReject, setClaimToReject] = useState<DelayRepayClaim>();
  const { processingClaimId, submit, reject, edit } = useClaimActions({
    customerId,
    refresh,
    onFailed: () => failure.current?.setModalVisible(true),
  });
  const height = useRef(0);
  const isProcessing = processingClaimId !== undefined;

  if (isLoading && claims.length === 0) {
    return <ScreenLoading />;
  }

  const renderClaim = (claim: DelayRepayClaim) => {
    const names = getNames(claim);
    return claim.state === DRClaimState.NEW ? (
      <NewClaimCard
        claim={claim}
        names={names}
        isProcessing={claim.id === processingClaimId}
        isDisabled={isProcessing}
        onEdit={() => edit(claim, names)}
        onReject={() => {
          setClaimToReject(claim);
          rejection.current?.setModalVisible(true);
        }}
        onSubmit={() => submit(claim)}
      />
    ) : (
      <ClaimCard claim={claim} names={names} />
    );
  };

  const renderNoClaims = () =>
    isFiltered ? (
      <BodyText>{formatMessage('drClaimsScreen.noResults')}</BodyText>
    ) : (
      <>
        <BodyText>{formatMessage('drClaimsScreen.noClaims')}</BodyText>
        <PrimaryButton onPress={navigateToDRClaim}>
          {formatMessage('menuScreen.ocdrSection.claim.text')}
        </PrimaryButton>
      </>
    );

  const renderFooter = () => {
    if (failed) {
      return (
        <Block>
          <BannerComponent
            state={BannerState.WARNING}
            title={formatMessage('drClaimsScreen.errorGetClaims')}
            withoutMarginBottom
          />
          <PrimaryButton onPress={retry}>{formatMessage('delivery.tryAgain')}</PrimaryButton>
        </Block>
      );
    }
    return isLoading && !isRefreshing ? <LoadingIndicator /> : undefined;
  };

  return (
    <>
      <List
        data={claims}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => renderClaim(item)}
        extraData={processingClaimId}
        onEndReachedThreshold={0.8}
        onEndReached={loadMore}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        // Claims that leave room on a tall screen cannot be scrolled to their end.
        onContentSizeChange={(_width, contentHeight) =>
          contentHeight <= height.current && loadMore()
        }
        refreshControl={
          <RefreshControl refreshing={isRefreshing && !isProcessing} onRefresh={refresh} />
        }
        ListHeaderComponent={
          claims.length > 0 || (isFiltered && !failed) ? (
            <CaretButton
              label={formatMessage('drClaimsScreen.sortAndFilter')}
              icon={<Filters width={24} height={24} color={icon.secondary} />}
              onPress={() => navigation.navigate(Routes.DELAY_REPAY_CLAIMS_FILTERS, selection)}
            />
          ) : undefined
        }
        ListEmptyComponent={failed ? undefined : <Block>{renderNoClaims()}</Block>}
        ListFooterComponent={renderFooter()}
      />
      <ActionModal
        ref={rejection}
        modalType="rejectClaim"
        onAgree={() => claimToReject && reject(claimToReject)}
      />
      <ActionModal
        ref={failure}
        modalType="requestWifiError"
        text={formatMessage('drClaimsScreen.errorGetClaims')}
        hideLeftButton
      />
    </>
  );
};

const List = styled(FlatList<DelayRepayClaim>).attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });

const Block = styled.View(({ theme }) => ({ gap: theme.margins.lg }));
