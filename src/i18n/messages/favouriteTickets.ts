export const favouriteTicketsMessages = {
  'favouriteTickets.addedToFavourites': 'Added to favourites',
  'favouriteTickets.favouriteTicket': 'Favourite this ticket',
};
