/** By the clock of the phone. */
export const getGreetingKey = (hour = new Date().getHours()) => {
  if (hour >= 4 && hour < 12) {
    return 'menuScreen.greetingAuthenticated.morning';
  }
  return hour >= 12 && hour < 18
    ? 'menuScreen.greetingAuthenticated.afternoon'
    : 'menuScreen.greetingAuthenticated.evening';
};
