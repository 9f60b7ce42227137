import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import type { RootState } from '@/store/state';
import {
  checkForDuplicatedProduct,
  getNewOnlyProducts,
  removeDuplicatedProducts,
} from './smartcardProducts';

type Products = readonly SmartcardProduct[];

/** The result of the last scan of the customer's smartcard. */
export interface SmartcardState {
  readonly isBlocked: boolean;
  readonly isrn?: string;
  readonly name?: string;
  readonly products: Products;
  /** The products that were last loaded onto the card. */
  readonly loadedProducts: Products;
  /** The flexi pass that was last sent for activation. */
  readonly lastActivatedProduct?: {
    readonly isrn: string;
    readonly productIdentifier: string;
    /** Whether the request was refused or got no answer. */
    readonly hasFailed?: boolean;
    /** Whether a card was held to the phone for it since, and none has been read to its end. */
    readonly isCardUnread?: boolean;
  };
}

const initialState: SmartcardState = {
  isBlocked: false,
  isrn: '',
  products: [],
  loadedProducts: [],
};

const setCardUnread = ({ lastActivatedProduct }: Draft<SmartcardState>, isCardUnread: boolean) => {
  if (lastActivatedProduct) {
    lastActivatedProduct.isCardUnread = isCardUnread;
  }
};

export const smartcardSlice = createSlice({
  name: 'smartcard',
  initialState,
  reducers: {
    setSmartcard: (
      state,
      { payload }: PayloadAction<{ isBlocked?: unknown; isrn?: string; name?: string }>,
    ) => {
      // Another card has other tickets, also if it is taken away before they are read.
      if (payload.isrn !== state.isrn) {
        state.products = [];
        state.loadedProducts = [];
      }
      // The card reader reports "true" or "false" as text.
      state.isBlocked = payload.isBlocked === 'true';
      state.isrn = payload.isrn;
      state.name = payload.name;
    },
    setProductsAndLoadedProducts: (
      state,
      { payload }: PayloadAction<Pick<SmartcardState, 'products' | 'loadedProducts'>>,
    ) => {
      const { products, loadedProducts } = payload;
      state.products = [...removeDuplicatedProducts([...products, ...loadedProducts])];
      state.loadedProducts = [...getNewOnlyProducts(loadedProducts, products)];
      setCardUnread(state, false);
    },
    setProducts: (state, { payload }: PayloadAction<{ products?: Products }>) => {
      const products = [...(payload.products ?? [])];
      state.products = products;
      state.loadedProducts = state.loadedProducts.map(
        (loaded) =>
          products.find((product) => checkForDuplicatedProduct(product, loaded)) ?? loaded,
      );
    },
    setLastActivatedProduct: (
      state,
      { payload }: PayloadAction<SmartcardState['lastActivatedProduct']>,
    ) => {
      state.lastActivatedProduct = payload;
    },
    setIsCardUnread: (state, { payload }: PayloadAction<boolean>) => setCardUnread(state, payload),
  },
});

export const {
  setSmartcard,
  setProductsAndLoadedProducts,
  setProducts,
  setLastActivatedProduct,
  setIsCardUnread,
} = smartcardSlice.actions;

export const getSmartcard = (state: RootState) => state.smartcard;
