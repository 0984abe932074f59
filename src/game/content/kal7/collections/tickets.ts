/** Chances of the grades from the first on, in thousandths, for each ticket by which mounts and spirits are called. */
export const kal7TicketOdds: Readonly<Record<'mount' | 'spirit', Readonly<Record<string, readonly number[]>>>> = {
  mount: { 'mount-ticket-dawn': [790, 200, 10], 'mount-ticket-twilight': [0, 0, 990, 10] },
  spirit: { 'spirit-ticket-dawn': [790, 200, 10], 'spirit-ticket-sunset': [0, 945, 50, 5] },
};
