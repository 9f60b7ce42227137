import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import { httpClient } from './httpClient';
import type { PdfViewProps } from './pdf';
import { openAddress } from './system';

export const showsPageNumbers: boolean = false;

const FIT_WIDTH = 0;

const ONE_DAY = 24 * 60 * 60;
const FOREVER = 0;

const CHECK_TIMEOUT_MS = 2000;

/**
 * The viewer deletes an old copy before it loads a new one. While the document is out of reach, which the
 * Wi-Fi of a train does not tell, the old copy has to do.
 */
const chooseExpiration = async (url: string) => {
  await httpClient.head(url, {
    timeout: CHECK_TIMEOUT_MS,
    // A server may refuse this question alone.
    validateStatus: (status) => status < 500,
  });
  return ONE_DAY;
};

export const PdfView = ({ url, onLoaded, onPageChanged, onFailed }: PdfViewProps) => {
  const [expiration, setExpiration] = useState<number>();
  useEffect(() => {
    chooseExpiration(url).then(setExpiration, () => setExpiration(FOREVER));
  }, [url]);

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
