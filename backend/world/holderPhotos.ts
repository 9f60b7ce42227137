export type Photo = { type: string; bytes: Uint8Array<ArrayBuffer> };

const outline =
  'iVBORw0KGgoAAAANSUhEUgAAAFsAAABwAQMAAABLk54vAAAABlBMVEXW4uxKYno1q7XTAAAAxUlEQVR42t3SMRLCIBQE0GRwJiVHyFE4GjkaR/EIKVNk+AICy8bgWBgLrXiFy89nh+Eff7cWcsdZyQZo8cAsAhiRpcKKOIQJ4saAFcmCbMIUsJ9CB/hThGkwTx8mYrkeNsL9+NIPd9BfYn/x/ceiN6XX5h5QQ6g71CrqGzWRO/rVxtME7dT0pbQqWnw8l1FVwoYd1i3qBN/8vyTYJxzCctyYsSI5ZxOmjB3X5IvmDHmBKViOsAXuiHJOw3UxVqzvoCq2K/EAXLnrkoZEV4wAAAAASUVORK5CYII=';

/** The outline of a person. */
export const readyPhoto: Photo = {
  type: 'image/png',
  bytes: Uint8Array.from(Buffer.from(outline, 'base64')),
};

/** The photos on the customers' mobile tickets, by customer. */
export class HolderPhotos {
  private readonly byCustomer = new Map<number, Photo>([[100002, readyPhoto]]);

  private readonly pending = new Map<number, Photo>();

  of(customerId: number) {
    return this.byCustomer.get(customerId);
  }

  save(customerId: number, photo: Photo) {
    this.byCustomer.set(customerId, photo);
  }

  /** A photo that waits for its approval; tickets in use show the earlier one until then. */
  pendingOf(customerId: number) {
    return this.pending.get(customerId);
  }

  propose(customerId: number, photo: Photo) {
    this.pending.set(customerId, photo);
  }

  approve(customerId: number) {
    const photo = this.pending.get(customerId);
    if (photo) {
      this.pending.delete(customerId);
      this.save(customerId, photo);
    }
  }
}
