export interface Breadcrumb {
  type: string;
  category: string;
  data: Record<string, string>;
}

const KEPT = 50;
const breadcrumbs: Breadcrumb[] = [];

/** What led to a crash, kept on the phone until a report takes it along. */
export const crashReports = {
  addBreadcrumb(breadcrumb: Breadcrumb) {
    breadcrumbs.push(breadcrumb);
    if (breadcrumbs.length > KEPT) breadcrumbs.shift();
  },
  /** The navigation service reports each change itself, so there is nothing to follow here. */
  registerNavigationContainer(_container: unknown) {},
  breadcrumbs: (): readonly Breadcrumb[] => breadcrumbs,
};
