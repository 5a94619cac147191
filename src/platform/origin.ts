/** Where a phone finds the server. 10.0.2.2 is the computer that an Android emulator runs on. */
export const origin = process.env.EXPO_PUBLIC_ORIGIN ?? 'http://10.0.2.2:8080';
