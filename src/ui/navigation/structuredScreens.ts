/*
 * Holds the tree of route names from which paths to nested screens and the type of valid names are
 * derived. A `root` names the navigator or screen that its group stands for, while a group without
 * one, such as `missingPackage`, only sorts names. Suffixes such as " Main" and " Root" keep a
 * navigator's name distinct from that of a screen inside it. `openRoute` adapts a path to the
 * navigators that are open, so a level here need not be registered. `main.root` and `tabs.root`
 * matter most: `openRoute` looks up the state under the first and starts paths into tabs with the
 * second.
 */
import { type ScreenName, screens } from './screens';

/**
 * Route names by navigator and feature. `findNestedPath` searches them in this order: if two places have the same name,
 * the first one counts.
 */
export const structuredScreens = {
  auth: {
    root: 'Auth',
    login: screens.Login,
  },
  main: {
    root: 'Main',
    tabs: {
      root: `${screens.ClientTabs} Root`,
      clientHome: {
        root: screens.ClientHome,
        main: `${screens.ClientHome} Main`,
        entryDetails: screens.EntryDetails,
        newEntry: screens.NewEntry,
        weightLogSettings: screens.WeightLogSettings,
        weightLog: {
          root: screens.WeightLog,
        },
        weightDetails: screens.WeightDetails,
        newWeightEntry: screens.NewWeightEntry,
        journalEntries: screens.JournalEntries,
        journalFilters: screens.JournalFilters,
        journalSort: screens.JournalSort,
        mealTracker: {
          root: screens.MealTracker,
          main: `${screens.MealTracker} Main`,
          newMealEntry: screens.NewMealEntry,
          mealSettings: screens.MealSettings,
          details: screens.MealDetails,
          mealHistory: screens.MealHistory,
          mealHistoryEntryDetails: screens.MealHistoryEntryDetails,
          resourcesScreen: screens.ResourcesScreen,
        },
        waterTracker: {
          root: screens.WaterTracker,
          main: `${screens.WaterTracker} Main`,
          waterEntries: screens.WaterEntries,
        },
        motionTracker: {
          root: screens.MotionTracker,
          main: `${screens.MotionTracker} Main`,
          motionSettings: screens.MotionSettings,
          motionEntries: screens.MotionEntries,
          motionEntryDetails: screens.MotionEntryDetails,
          motionNewEntry: screens.MotionNewEntry,
        },
        sleepTracker: {
          root: screens.SleepTracker,
          main: `${screens.SleepTracker} Main`,
        },
        mindTracker: {
          root: screens.MindTracker,
          main: `${screens.MindTracker} Main`,
        },
        surroundingsTracker: {
          root: screens.SurroundingsTracker,
          main: `${screens.SurroundingsTracker} Main`,
        },
        journalTracker: {
          root: screens.JournalTracker,
          main: `${screens.JournalTracker} Main`,
          newJournalEntry: screens.NewJournalEntry,
        },
        journeyProfile: {
          root: screens.JourneyProfile,
          main: `${screens.JourneyProfile} Main`,
          teeDetails: screens.TeeDetails,
          teeActivityLevel: screens.TeeActivityLevel,
          teeResult: screens.TeeResult,
          myPlan: screens.MyPlan,
          measurements: screens.Measurements,
          howToMeasure: screens.HowToMeasure,
          measurementsHistory: screens.MeasurementsHistory,
          measurementsEntry: screens.MeasurementsEntry,
          bodyComposition: screens.BodyComposition,
          bodyCompositionSettings: screens.BodyCompositionSettings,
          bodyCompositionHistory: screens.BodyCompositionHistory,
          bodyCompositionEntry: screens.BodyCompositionEntry,
          healthConditions: screens.HealthConditions,
          weightLog: {
            root: screens.WeightLog,
            main: `${screens.WeightLog} Main`,
          },
        },
      },
      verdalo: {
        root: screens.Verdalo,
        main: `${screens.Verdalo} Main`,
        collection: screens.Collection,
        favorites: screens.Favorites,
        filterResults: screens.FilterResults,
        collections: screens.Collections,
      },
      orders: {
        root: screens.OrdersTab,
        orders: screens.OrdersScreen,
        auralis: {
          root: screens.AuralisDetails,
          cancelled: screens.CancelledAuralis,
          renew: screens.RenewAuralis,
        },
      },
      cancelledAuralis: {
        main: screens.CancelledAuralis,
        renew: screens.RenewAuralis,
      },
      profile: {
        root: screens.Profile,
        main: `${screens.Profile} Main`,
        shipping: screens.Shipping,
        paymentMethods: screens.PaymentMethods,
        settings: {
          root: screens.Settings,
        },
        appsAndDevices: screens.AppsAndDevices,
        security: screens.Security,
        notifications: screens.Notifications,
      },
      qaAutomation: {
        phoneNumber: screens.QAPhoneNumber,
        refundRequest: screens.QARefundRequest,
        selectReason: screens.QASelectReason,
        cancelRequested: screens.QACancelRequested,
      },
    },
    myCoach: screens.MyCoach,
    history: screens.History,
    returns: screens.Returns,
    orderDetails: {
      root: `${screens.OrderDetails} Root`,
      main: screens.OrderDetails,
      initiateReturn: {
        selectItems: screens.SelectItems,
        selectReason: screens.SelectReason,
        selectMethod: screens.SelectMethod,
        contactUs: screens.ContactUs,
        ourApologies: screens.OurApologies,
        returnSummary: screens.ReturnSummary,
        createdReturn: screens.CreatedReturn,
      },
      reportProblem: screens.ReportProblem,
      cancelOrder: screens.CancelOrder,
    },
    reportProblem: {
      main: screens.SelectProblem,
      missingPackage: {
        checkAddress: screens.CheckAddress,
        contactSupport: screens.ContactSupport,
        areaCheck: screens.AreaCheck,
        foundPackage: screens.FoundPackage,
        phoneNumber: screens.PhoneNumber,
        refundRequest: screens.RefundRequest,
        replacementState: screens.ReplacementState,
        refundState: screens.RefundState,
      },
      error: `${screens.ReportProblem} Error`,
      other: screens.OtherProblem,
    },
    cancelOrder: {
      main: screens.SelectCancelationReason,
      requested: screens.CancelationRequested,
      error: `${screens.CancelOrder} Error`,
    },
    purchasePaywall: {
      root: `${screens.PurchasePaywall} Root`,
      main: screens.PurchasePaywall,
    },
    paymentMethods: screens.PaymentMethods,
    editAccountDetails: screens.EditAccountDetails,
    editShipping: {
      root: `${screens.EditShipping} Root`,
      main: screens.EditShipping,
    },
    returnOrder: {
      root: screens.OrderReturn,
    },
    bottomConfirmation: screens.BottomConfirmation,
    search: {
      root: screens.Search,
      nested: {
        root: `${screens.Search} Nested`,
        searchResults: screens.SearchResults,
        internal: `${screens.Search} Internal`,
      },
      recipeDetails: screens.RecipeDetails,
    },
    calendar: screens.Calendar,
    changeDateConfirmation: screens.ChangeDateConfirmation,
    webView: screens.WebView,
    measures: screens.Measures,
    unitsSettings: screens.Units,
    waterSettings: screens.WaterSettings,
    selectLanguage: screens.SelectLanguage,
    medicationModal: screens.MedicationModal,
    dietaryPreferences: screens.DietaryPreferences,
    recipeDetails: {
      root: screens.RecipeDetails,
      tabs: {
        ingredients: 'Ingredients',
        directions: 'Directions',
      },
    },
    addShippingAddress: 'AddShippingAddress',
    addressSuggestion: 'AddressSuggestion',
    reusable: {
      orderHistory: {
        root: screens.OrderHistory,
        tabs: {
          history: 'History',
          returns: 'Returns',
        },
      },
    },
  },
  loading: 'Loading',
  countryCodeModal: screens.CountryCodeModal,
  appLeaveMessage: screens.AppLeaveMessage,
  whatsNew: screens.WhatsNew,
  newFeaturePopup: screens.NewFeaturePopup,
  orderDetails: screens.OrderDetails,
  mealTracker: screens.MealTracker,
} as const;

/**
 * Collects the string leaves of a tree into one union. A string yields itself; for an object, the
 * mapped type replaces each value with its names, and the index by `keyof Node` joins these into a
 * union. For `auth` this gives 'Auth' together with the value of `screens.Login`, while keys such
 * as `auth` and `login` drop out. A name that stands in several places, as `screens.WeightLog`
 * does under `clientHome` and `journeyProfile`, appears once. This relies on the tree's `as
 * const`: without it, leaves such as 'Auth' would widen to `string`, and `RouteName` would then
 * accept any text.
 */
type NamesIn<Node> = Node extends string
  ? Node
  : { [Key in keyof Node]: NamesIn<Node[Key]> }[keyof Node];

/** Every name that a screen or a navigator can be registered under. */
export type RouteName = ScreenName | NamesIn<typeof structuredScreens>;
