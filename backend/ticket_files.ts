/*
 * Turns a stored purchase into a PDF: title, reference, names and one line for each ride, along
 * with the barcodes. The rides are worked out once and feed both the lines and the barcodes.
 */
import { Hono } from 'hono';
import { titleOf } from './answers/cart_item';
import { contentOf } from './answers/ticket';
import { nameOf } from './answers/trains';
import { barcodeOf } from './barcode';
import { travelsOf } from './bookings';
import { Labels } from './labels';
import { pdfOf } from './pdf';
import { instant } from './railway/journeys';
import type { State } from './state';

/** The tickets of a trip on a page to print. */
export function ticketFiles(state: State): Hono {
  const app = new Hono();
  app.get('/:file{.+\\.pdf}', async (context) => {
    const purchase = state.data.trips[context.req.param('file').replace('.pdf', '')]?.purchase;
    // A trip stored as ready-made JSON has no purchase, so it gets a 404 just as an unknown id
    // does.
    if (!purchase) return context.notFound();
    const labels = Labels.accepted(context.req.header('accept-language'));
    // The day belongs to the journey, so it is carried along with each ride to date its departure.
    const rides = travelsOf(purchase).flatMap(({ journey }) =>
      journey.rides.map((ride) => ({ ride, day: journey.day })),
    );
    const lines = rides.map(({ ride, day }) => {
      const { from, to, train } = ride;
      const when = labels.dayAndTime(instant(day, from.departure));
      return `${when} : ${from.station.label} - ${to.station.label}, ${nameOf(train, labels)}`;
    });
    // One barcode for each traveller on each ride: two rides with three travellers give six, ride
    // by ride. Promise.all keeps that order.
    const contents = rides.flatMap(({ ride, day }) =>
      purchase.travelers.map((traveler) => contentOf(ride, traveler, purchase, day)),
    );
    const barcodes = await Promise.all(contents.map(barcodeOf));
    // A missing first or last name leaves no stray space.
    const names = purchase.travelers.map(({ firstName, lastName }) => [firstName, lastName].filter(Boolean).join(' '));
    const reference = labels.texts.trip.reference(purchase.reference);
    const file = pdfOf(
      [titleOf(purchase).replace('–', '-'), reference, ...names, ...lines],
      barcodes.map(({ dots }) => dots),
    );
    return context.body(new Uint8Array(file), 200, { 'content-type': 'application/pdf' });
  });
  return app;
}
