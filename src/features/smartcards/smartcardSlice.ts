import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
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
  };
}

const initialState: SmartcardState = {
  isBlocked: false,
  isrn: '',
  products: [],
  loadedProducts: [],
};

export const smartcardSlice = createSlice({
  name: 'smartcard',
  initialState,
  reducers: {
    setSmartcard: (
      state,
      { payload }: PayloadAction<{ isBlocked?: unknown; isrn?: string; name?: string }>,
    ) => {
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
  },
});

export const { setSmartcard, setProductsAndLoadedProducts, setProducts, setLastActivatedProduct } =
  smartcardSlice.actions;

export const getSmartcard = (state: RootState) => state.smartcard;
