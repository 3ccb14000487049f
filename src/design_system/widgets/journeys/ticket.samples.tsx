import { missingTicket, regionalTicket, ticket } from './sample_trips';
import { Ticket } from './ticket';

const actions = { onAddToWallet() {}, onCheckIn() {}, onCopyReference() {}, onDownloadPdf() {} };

export const WithBarcode = () => <Ticket ticket={ticket} {...actions} />;
export const ToBeCollected = () => <Ticket ticket={missingTicket} {...actions} />;
export const Regional = () => <Ticket ticket={regionalTicket} title="Billet Loriq" {...actions} />;
