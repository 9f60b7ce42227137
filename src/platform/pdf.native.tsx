import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import { getNetworkState } from './networkState';
import type { PdfViewProps } from './pdf';
import { openAddress } from './system';

export const showsPageNumbers: boolean = false;

const FIT_WIDTH = 0;

const ONE_DAY = 24 * 60 * 60;
const FOREVER = 0;

/** The viewer deletes an old copy before it loads a new one: without a network the old one has to do. */
const chooseExpiration = async () => {
  const { isConnected } = await getNetworkState();
  return isConnected === false ? FOREVER : ONE_DAY;
};

export const PdfView = ({ url, onLoaded, onPageChanged, onFailed }: PdfViewProps) => {
  const [expiration, setExpiration] = useState<number>();
  useEffect(() => {
    chooseExpiration().then(setExpiration, () => setExpiration(FOREVER));
  }, []);

  return (
    expiration !== undefined && (
      <Pdf
        source={{ uri: url, cache: true, expiration }}
        trustAllCerts={false}
        fitPolicy={FIT_WIDTH}
        onLoadComplete={onLoaded}
        onPageChanged={onPageChanged}
        onError={onFailed}
        onPressLink={(address) => {
          openAddress(address).catch(() => {});
        }}
        style={styles.view}
      />
    )
  );
};

// The viewer's default background is grey.
const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
