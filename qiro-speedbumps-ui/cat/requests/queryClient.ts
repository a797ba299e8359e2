import { createQueryClient } from '@zek/responsive-common-ui/queries';

/** One for the page: the countries are asked for once, however often the flow is shown. */
export const queryClient = createQueryClient();
