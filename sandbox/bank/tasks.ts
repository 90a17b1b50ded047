// An agent's tasks, in the form that the task service gives them.
import type {TaskCategoryFilter, TaskItem} from '@/trovik/team/tasks/taskRequests';
import {outletOf} from './replies/outlets';

const pending = {value: 'Pending', color: '#AD7305', backgroundColor: '#FFEECE'};
const completed = {value: 'Completed', color: '#12853D', backgroundColor: '#D1EFDC'};
const remarks = ['New', 'High value'].map(value => ({value, color: '#075EE8', backgroundColor: '#ECEDFF'}));

const isDone = (index: number) => index % 3 === 2;
const chipsOf = (index: number) => [isDone(index) ? completed : pending, ...(index === 1 ? remarks : [])];

const placeOf = (index: number) => ({
  locationDescription: {label: 'Aerial distance', value: `${(index * 7) % 11}.4 km`},
  locationConfig: {lat: 28.6139 + index / 100, lon: 77.209, label: 'View on map'},
});

function visit(index: number, month: string): TaskItem {
  const {outletName, outletNumber} = outletOf(String(9000000101 + index));
  const day = String(((index * 5) % 9) + 1).padStart(2, '0');
  return {
    taskHeaders: {
      taskHeading: {value: outletName},
      HeadersDes: 'Check the posters, and show the retailer how to open a savings account.',
      taskSubHeading: [
        {label: 'Beat', value: 'Karol Bagh'},
        {label: 'Visits', value: index},
      ],
    },
    taskContent: [
      {key: 'retailerMsisdn', label: 'Mobile', value: outletNumber},
      {key: 'lastVisit', label: 'Last visit', value: [day, ...month.split('-').reverse()].join('/')},
      {
        key: 'priority',
        label: 'Priority',
        value: index % 2 ? 'High' : 'Low',
        color: index % 2 ? '#D73737' : undefined,
      },
      {key: 'isPrime', value: index % 4 === 0},
      {key: 'balance', label: 'Balance (₹)', value: (index * 3700) % 12000},
    ],
    taskFooters: {
      taskDescription: {label: 'Due', value: 'End of month'},
      buttonStatus: chipsOf(index),
      mapDescription: placeOf(index),
    },
  };
}

const villages = ['Bakhtawarpur', 'मुखमेलपुर', 'Tajpur Kalan', 'Hiranki'];

const village = (index: number): TaskItem => ({
  taskHeaders: {
    taskHeading: {value: villages[index]},
    HeadersDes: 'No outlet within two kilometres.',
    taskSubHeading: [{label: 'District', value: 'North Delhi'}],
    buttonStatus: chipsOf(index),
  },
  taskContent: [
    {key: 'population', label: 'Population', value: 9000 - index * 1700},
    {key: 'pincode', label: 'PIN code', value: '110036'},
    {key: 'leads', label: 'Leads', value: index},
  ],
  taskFooters: {
    taskDescription: {extradis: 'Find a shop that can become a retailer.'},
    mapDescription: placeOf(index),
  },
});

const filter = (
  key: string,
  label: string,
  options: Record<string, string | boolean>,
): TaskCategoryFilter => ({
  key,
  label,
  type: 'filter',
  options: Object.entries(options).map(([text, value]) => ({label: text, value})),
});

const sort = (
  key: string,
  label: string,
  filterType: string,
  up: string,
  down: string,
): TaskCategoryFilter => ({
  key,
  label,
  type: 'sort',
  filterType,
  options: [
    {label: up, sortValue: up, value: 'asc'},
    {label: down, sortValue: down, value: 'desc'},
  ],
});

export const taskCategories = {
  RET_VISIT: {
    name: 'Retailer visits',
    layout: 1,
    count: 8,
    make: visit,
    chips: [
      filter('priority', 'Priority', {High: 'High', Low: 'Low'}),
      filter('isPrime', 'Prime', {Prime: true, 'Not prime': false}),
      sort('lastVisit', 'Last visit', 'date', 'Oldest first', 'Recent first'),
      sort('balance', 'Balance', 'number', 'Low to high', 'High to low'),
    ],
  },
  VILLAGE: {
    name: 'Villages without an outlet in the district',
    layout: 2,
    count: villages.length,
    make: village,
    chips: [sort('population', 'Population', 'number', 'Small first', 'Large first')],
  },
};

export type CategoryKey = keyof typeof taskCategories;

/** Last month has one task less in each category than this month. Earlier months have none. */
export function tasksOf(key: CategoryKey, month: string, status: string): TaskItem[] {
  const {count, make} = taskCategories[key];
  const age = (new Date().getMonth() + 13 - Number(month.slice(5))) % 12;
  return Array.from({length: age < 2 ? count - age : 0}, (_, index) => index)
    .filter(index => status === 'all' || isDone(index) === (status === 'completed'))
    .map(index => make(index, month));
}
