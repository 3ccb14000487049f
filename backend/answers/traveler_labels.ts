/*
 * Writes a traveller's name, initials, icon and birth date as the app shows them, with undefined
 * where the details are missing.
 */
import type { Traveler } from '../travelers';

export const fullNameOf = ({ firstName, lastName }: Traveler): string | undefined =>
  [firstName, lastName].filter(Boolean).join(' ') || undefined;

/**
 * A single name gives a single letter: Ada alone becomes A.
 */
export const initialsOf = ({ firstName = '', lastName = '' }: Traveler): string | undefined =>
  (firstName.slice(0, 1) + lastName.slice(0, 1)).toUpperCase() || undefined;

export const iconOfTraveler = ({ rank }: Traveler): string => (rank === 'PET' ? 'PET' : 'TRAVELER');

/** A day as the app's forms write it. */
export const birthLabelOf = ({ birthDate }: Traveler): string | undefined =>
  birthDate?.slice(0, 10).split('-').reverse().join('/');
