interface Parts {
  readonly subscription?: unknown;
  readonly ticket?: unknown;
  readonly trip?: unknown;
}

/** Gives the holder back when it is of exactly one kind, as whatever the cart lists must be. */
export function onlyPart<T extends Parts>(holder: T): T {
  const parts = [holder.trip, holder.subscription, holder.ticket].filter((part) => part !== undefined);
  if (parts.length !== 1) throw new Error('Only one can be non-null');
  return holder;
}
