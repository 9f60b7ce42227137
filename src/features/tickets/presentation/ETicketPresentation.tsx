/*
 * Shows a purchase's e-tickets in a pager, with buttons below for the digital railcard and the
 * wallet. currentIndex ties it together: it starts at the page findStartPage picks, the pager
 * updates it on scrolling, and the fare, the railcard, the wallet link and the spoken title follow
 * from it. With a screen reader on, swiping is off and the pages of a longer list get navigation
 * buttons, whose presses go through handleNavigate to the pager and then move the reader's focus.
 * The information control opens the ticket details with data from that page's e-ticket.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { Routes } from '@/config/routes';
import { ManageDevicesModal } from '@/features/digitalRailcards/ManageDevicesModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { focusScreenReader } from '@/platform/screenReader';
import { showSystemAlert } from '@/platform/systemAlert';
import { addPassFromUrl } from '@/platform/walletPasses';
import { useTicketBrightness } from '@/services/screen/useTicketBrightness';
import { styled } from '@/theme/styled';
import { AddToWallet } from '../AddToWallet';
import type { ETicket } from '../ETicket';
import { describeETicket, findStartPage } from './describeETicket';
import { ETicketA11yNavigation } from './ETicketA11yNavigation';
import { ETicketPage } from './ETicketPage';
import { ETicketPager, type ETicketPagerHandle } from './ETicketPager';
import { PresentationHeader } from './PresentationHeader';
import type { ETicketParameters } from './presentationParameters';
import { scaled } from './ticketFace';
import { useFareRailcard } from './useFareRailcard';
import { useScreenReader } from './useScreenReader';

/** Milliseconds until the page has moved into place. */
const FOCUS_DELAY = 500;

interface ETicketPresentationProps {
  route: { params: ETicketParameters };
}

/** The e-tickets of one purchase, one a page, for the gate or for staff. */
export const ETicketPresentation = ({ route }: ETicketPresentationProps) => {
  const { orderId, fares, eticketData } = route.params.ticket;
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  // Worked out once, on mounting, as it is just the list's initial position; later moves go
  // through the pager and currentIndex.
  const [startPage] = useState(() => findStartPage(route.params));
  const [currentIndex, setCurrentIndex] = useState(startPage);
  const { isScreenReaderEnabled } = useScreenReader();
  const pager = useRef<ETicketPagerHandle>(null);
  // The views of the pages now mounted, by index, so that focus can be moved to one. The ref
  // callback below adds a page and its cleanup removes it.
  const pages = useRef(new Map<number, View>());
  const current = eticketData[currentIndex];
  // Undefined when no fare has the id. It follows the current page, so the railcard button may
  // come and go between pages.
  const fare = fares.find(({ fareId }) => fareId === current?.fareId);
  const { railcard, show, isBusy, modal, assignRailcardToDevice } = useFareRailcard(fare);
  useTicketBrightness();

  const total = eticketData.length;

  const handleNavigate = (index: number) => {
    pager.current?.scrollToPage(index);
    // The page is looked up after the delay and not at the press, as the list may mount it only
    // while scrolling there. A page that is still absent, or that drew nothing, just gets no
    // focus.
    setTimeout(() => {
      const page = pages.current.get(index);
      if (page) {
        focusScreenReader(page);
      }
    }, FOCUS_DELAY);
  };

  // An e-ticket that cannot be described still opens the details, with an undefined price.
  const openInformation = (eTicket: ETicket) =>
    navigation.navigate(Routes.TICKET_DETAILS, {
      ticket: {
        ticketNumber: eTicket.utn,
        price: describeETicket(eTicket, fares)?.ticket.price,
        orderId,
        extra: eTicket.itinerary,
      },
      eTicket: true,
    });

  const addToWallet = async () => {
    try {
      // Without a link the press does nothing. Success is announced only when addPassFromUrl
      // resolves to a truthy value, and a rejection ends silently in the catch.
      if (current?.gpassLink && (await addPassFromUrl(current.gpassLink))) {
        showSystemAlert(formatMessage('tickets.successfullyAddedToWallet'));
      }
    } catch {
      // No app takes the pass.
    }
  };

  return (
    <DefaultSafeAreaView>
      <PresentationHeader
        title={formatMessage('planScreen.fulfilment.eticket')}
        spokenTitle={formatMessage('tickets.eticket.title.sr', { index: currentIndex + 1, total })}
        closeLabel={formatMessage('tickets.eticket.close.sr')}
        onClose={navigation.goBack}
      />
      <ETicketPager
        ref={pager}
        eTickets={eticketData}
        startPage={startPage}
        currentIndex={currentIndex}
        onIndexChange={setCurrentIndex}
        isSwipeable={!isScreenReaderEnabled}
        renderPage={(eTicket, index) => (
          <>
            <ETicketPage
              ref={(page) => {
                if (page) {
                  pages.current.set(index, page);
                }
                return () => {
                  pages.current.delete(index);
                };
              }}
              {...{ eTicket, fares, index, total, isScreenReaderEnabled }}
              onInformationPress={() => openInformation(eTicket)}
            />
            {isScreenReaderEnabled && total > 1 && (
              <ETicketA11yNavigation
                currentIndex={index}
                totalTickets={total}
                onNavigate={handleNavigate}
              />
            )}
          </>
        )}
      />
      <Buttons>
        {railcard && (
          <PrimaryButton loading={isBusy} disabled={isBusy} onPress={show}>
            {formatMessage('tickets.showDigitalRailcard')}
          </PrimaryButton>
        )}
        <AddToWallet onPress={addToWallet} />
      </Buttons>
      {railcard && <ManageDevicesModal {...{ railcard, assignRailcardToDevice }} {...modal} />}
    </DefaultSafeAreaView>
  );
};

const Buttons = styled.View({
  gap: scaled(8),
  paddingHorizontal: scaled(16),
  paddingBottom: scaled(8),
});
